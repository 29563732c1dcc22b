///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.Storybook2DataSourceDocument.cs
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

[SerializationName("Storybook2DataSource")]
[Description("A datasource representing a single book from the level based storybooks activity")]
[DocumentCollection("DataSources")]
public partial class Storybook2DataSourceDocument : CurriculumDocument<Storybook2DataSourceDocument>
{
	/// <summary>
	/// Starts at Introductions, so a book with no sub level set cannot be told from one set to
	/// Introductions.
	/// </summary>
	[Description("The sublevel this book references")]
	public WrenfoldStorybookSubLevel SubLevel { get; set; } = WrenfoldStorybookSubLevel.Introductions;
	
	/// <summary>
	/// Works alongside SubLevel: the same sub level can have two documents, one with each value
	/// here.
	/// </summary>
	[Description("Whether the activity will load the regular or simplified version of the book")]
	public bool Simplified { get; set; } = false;
	
	/// <summary>
	/// Null until assigned, so callers that show the name need a fallback.
	/// </summary>
	[Description("The name displayed to the end user")]
	public TeachingTranslatable<string>? DisplayName { get; set; }
	
	/// <summary>
	/// Reads the UK English name only. With DisplayName null the indexer is skipped and null is
	/// returned, which is why the return type is nullable.
	/// </summary>
	public override string? ToString() => DisplayName?[TeachingCulture.EnglishUk];
}
