///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.CourseLevelTemplate.cs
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

[SerializationName("CourseLevelTemplate")]
[Description("A Level template for use with the course generator")]
[Document(DocumentInfoTag.CourseTemplate)]
[Document(DocumentInfoTag.DontExportCollection)]
[Document(DocumentInfoTag.SupportsEmbedded)]
public partial class CourseLevelTemplate : CurriculumDocument<CourseLevelTemplate>
{
	/// <summary>
	/// Starts as an empty Translatable and not null, and is separate from Name in the base class,
	/// which is a plain string.
	/// </summary>
	[Description("The name displayed to the end user upon generation")]
	public Translatable<string> DisplayName { get; set; } = new();
	
	/// <summary>
	/// The weeks are stored inline, because CourseWeek is not a document and has no id to link to.
	/// The list starts empty, so weeks can be added at once. Clone shares it: adding a week to a
	/// copied template also adds it to the source.
	/// </summary>
	[Description("The different segments of a Level")]
	public List<CourseWeek> Weeks { get; set; } = new();
	
	/// <summary>
	/// Null until set. It is a link, so the icon itself is stored once and can serve several
	/// templates.
	/// </summary>
	[Description("The icon displayed to the end user to represent this level upon generation")]
	public DocumentLink<IconDocument>? Icon { get; set; }
	
}
