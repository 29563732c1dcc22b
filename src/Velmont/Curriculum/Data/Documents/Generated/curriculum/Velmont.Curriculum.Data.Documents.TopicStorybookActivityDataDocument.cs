///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.TopicStorybookActivityDataDocument.cs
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

[SerializationName("TopicStorybook")]
[Description("A data source which represents a single topic storybook, used for the topic storybook activity")]
[DocumentCollection("DataSources")]
public partial class TopicStorybookActivityDataDocument : CurriculumDocument<TopicStorybookActivityDataDocument>
{
	/// <summary>
	/// Starts as an empty translatable, so authoring code can fill it without creating it first. An
	/// explicit null can still be assigned, which is why ToString checks for one.
	/// </summary>
	[Description("The name displayed to the end user")]
	public TeachingTranslatable<string> DisplayName { get; set; } = new();
	
	/// <summary>
	/// Uses Translatable, whereas DisplayName uses TeachingTranslatable, so the two cannot share
	/// lookup code keyed by TeachingCulture.
	/// </summary>
	[Description("The description the end user can see of this book, usually appears in the library")]
	public Translatable<string> Description { get; set; } = new();
	
	/// <summary>
	/// A plain string and not a DocumentLink, so it is not resolved through Get. Null until set.
	/// </summary>
	[Description("The ID of this book\nDo not modify")]
	public string? BookID { get; set; }
	
	/// <summary>
	/// Gives the UK English name whichever culture is being taught, and null if DisplayName is
	/// null.
	/// </summary>
	public override string? ToString() => DisplayName?[TeachingCulture.EnglishUk];
}
