///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.CourseDocument.cs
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

[SerializationName("Course")]
[Description("The parent document to all the content that appear in a course")]
public partial class CourseDocument : CurriculumDocument<CourseDocument>
{
	/// <summary>
	/// Order governs how the JSON is written, not the order of declaration here: DisplayName (1),
	/// Levels (2), Icon (3), Categories (4), then ID (25), Name (26) and Tags (27) from the base
	/// class. Reading accepts the properties in any order.
	/// </summary>
	[Description("The library categories tied to this course, when a user is able to see this course, they will also be able to see these categories in the library")]
	[JsonProperty(Order = 4)]
	public List<DocumentLink<LibraryCategoryDocument>>? Categories { get; set; }
	
	[Description("The name we display to the user")]
	[JsonProperty(Order = 1)]
	public Translatable<string> DisplayName { get; set; } = new();
	
	/// <summary>
	/// Null until set; the link's Get also returns null when the icon's id is not registered.
	/// </summary>
	[Description("The icon displayed in the app")]
	[JsonProperty(Order = 3)]
	public DocumentLink<IconDocument>? Icon { get; set; }
	
	/// <summary>
	/// Null until set, not empty. The levels are documents of their own, so each link must be
	/// resolved through Get before its content can be read.
	/// </summary>
	[Description("The levels contained within this Course")]
	[JsonProperty(Order = 2)]
	public List<DocumentLink<LevelDocument>>? Levels { get; set; }
	
}
