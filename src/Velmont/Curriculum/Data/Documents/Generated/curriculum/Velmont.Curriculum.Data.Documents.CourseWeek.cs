///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.CourseWeek.cs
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

public partial class CourseWeek
{
	/// <summary>
	/// A week does not derive from CurriculumDocument, so it has no ID, Name or Tags and cannot be
	/// registered or linked to. This text is the only name it carries.
	/// </summary>
	[Description("The name displayed to the end user after generation")]
	public Translatable<string> DisplayName { get; set; } = new();
	
	/// <summary>
	/// Stored inline as part of the week and initially empty, so segments can be added without
	/// creating the list first.
	/// </summary>
	[Description("The segments within this CourseWeek")]
	public List<SubWeek> SubWeeks { get; set; } = new();
	
	[Description("The icon used to represent this CourseWeek after generation")]
	public DocumentLink<IconDocument>? Icon { get; set; }
	
}
