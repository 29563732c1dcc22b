///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.SubjectDocument.cs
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

namespace Velmont.Curriculum.Data.Documents;

[SerializationName("Subject")]
[Description("A collection of datasources used in generation of a course")]
[Document(DocumentInfoTag.SupportsEmbedded)]
public partial class SubjectDocument : CurriculumDocument<SubjectDocument>
{
	/// <summary>
	/// Each list accepts one data source type, so a new kind of source needs its own list here. All
	/// of them start empty, so an unused kind needs no null check.
	/// </summary>
	public List<DocumentLink<WordListDataSourceDocument>> WordLists { get; set; } = new();
	
	/// <summary>
	/// Entries here carry only a sub level; the richer storybook type goes in
	/// LevelStorybookDataSources.
	/// </summary>
	public List<DocumentLink<StorybookSubLevelDataSourceDocument>> StorybookSubLevels { get; set; } = new();
	
	public List<DocumentLink<TopicDataSourceDocument>> Topics { get; set; } = new();
	
	public List<DocumentLink<URLDataSourceDocument>> URLs { get; set; } = new();
	
	public List<DocumentLink<GrowthMindsetDataSourceDocument>> GrowthMindsets { get; set; } = new();
	
	/// <summary>
	/// Takes whole phonics levels; explicit word and phonic pairs go in PhonicsWordLists.
	/// </summary>
	public List<DocumentLink<PhonicsLevelDataSourceDocument>> PhonicsLevels { get; set; } = new();
	
	/// <summary>
	/// Sources built from sentences, unlike LanguageCheckDataSources, whose entries are built from
	/// structures.
	/// </summary>
	public List<DocumentLink<LanguageRevisionDataSourceDocument>> LanguageRevisions { get; set; } = new();
	
	public List<DocumentLink<NurseryRhymeDataSourceDocument>> NurseryRhymes { get; set; } = new();
	
	public List<DocumentLink<ByeByeSongDataSourceDocument>> ByeByeSongDataSources { get; set; } = new();
	
	public List<DocumentLink<LanguageCheckActivityDataDocument>> LanguageCheckDataSources { get; set; } = new();
	
	/// <summary>
	/// Entries add a display name and a simplified flag to the sub level.
	/// </summary>
	public List<DocumentLink<Storybook2DataSourceDocument>> LevelStorybookDataSources { get; set; } = new();
	
	public List<DocumentLink<TopicStorybookActivityDataDocument>> TopicStorybookDataSources { get; set; } = new();
	
	/// <summary>
	/// Each entry stands for one song, so several songs need several links.
	/// </summary>
	public List<DocumentLink<SongsActivityDataSourceDocument>> SongDataSources { get; set; } = new();
	
	/// <summary>
	/// Links to shared documents, so editing a word list affects every subject that links to it.
	/// </summary>
	public List<DocumentLink<PhonicsWordListDataSourceDocument>> PhonicsWordLists { get; set; } = new();
	
	public List<DocumentLink<LetsCountDataSourceDocument>> LetsCountDataSources { get; set; } = new();
	
}
