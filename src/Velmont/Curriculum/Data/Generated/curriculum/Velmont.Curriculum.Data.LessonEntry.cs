///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.LessonEntry.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System;
using System.Collections.Generic;
using System.ComponentModel;
using Newtonsoft.Json;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data;

public partial class LessonEntry
{
	/// <summary>
	/// Decides which link below is used, through the RequiredDataSource of its document. If null,
	/// GetActivityData returns null and ToString gives "Empty".
	/// </summary>
	public DocumentLink<ActivityDocument>? Activity { get; set; }
	
	/// <summary>
	/// This and the links below are alternatives, but nothing enforces that. Changing Activity does
	/// not clear them, so an entry may carry links that GetActivityData ignores.
	/// </summary>
	public DocumentLink<WordListDataSourceDocument>? WordListDataSource { get; set; }
	
	public DocumentLink<URLDataSourceDocument>? UrlDataSource { get; set; }
	
	public DocumentLink<TopicDataSourceDocument>? TopicDataSource { get; set; }
	
	public DocumentLink<StorybookSubLevelDataSourceDocument>? StorybookSubLevelDataSource { get; set; }
	
	public DocumentLink<GrowthMindsetDataSourceDocument>? GrowthMindsetDataSource { get; set; }
	
	public DocumentLink<PhonicsLevelDataSourceDocument>? PhonicsLevelDataSource { get; set; }
	
	public DocumentLink<LanguageRevisionDataSourceDocument>? LanguageRevisionDataSource { get; set; }
	
	/// <summary>
	/// Selected by the kind NurseryRhymeName, whose name differs from the property's.
	/// </summary>
	public DocumentLink<NurseryRhymeDataSourceDocument>? NurseryRhymeDataSource { get; set; }
	
	public DocumentLink<PhonicsWordListDataSourceDocument>? PhonicsWordListDataSource { get; set; }
	
	public DocumentLink<ByeByeSongDataSourceDocument>? ByeByeSongDataSource { get; set; }
	
	/// <summary>
	/// Not interchangeable with StorybookSubLevelDataSource: each has its own kind and document
	/// type.
	/// </summary>
	public DocumentLink<Storybook2DataSourceDocument>? Storybook2DataSource { get; set; }
	
	/// <summary>
	/// Selected by the kind Song, although the document type is named after SongsActivity.
	/// </summary>
	public DocumentLink<SongsActivityDataSourceDocument>? SongDataSource { get; set; }
	
	public DocumentLink<TopicStorybookActivityDataDocument>? TopicStorybookDataSource { get; set; }
	
	public DocumentLink<LanguageCheckActivityDataDocument>? LanguageCheckDataSource { get; set; }
	
	public DocumentLink<LetsCountDataSourceDocument>? LetsCountDataSource { get; set; }
	
	public DocumentLink<VideoDataSourceDocument>? VideoDataSource { get; set; }
	
	public DocumentLink<SortItOutDataSourceDocument>? SortItOutDataSource { get; set; }
	
	/// <summary>
	/// A further link added here has no effect until GetActivityData has a case that returns it.
	/// </summary>
	public DocumentLink<ThatsOddDataSourceDocument>? ThatsOddDataSource { get; set; }
	
	/// <summary>
	/// Neither GetActivityData nor ToString reads it. It remains a public property, so JSON that
	/// contains it can still be read into it.
	/// </summary>
	[Obsolete]
	public string? Description { get; set; }
	
}
