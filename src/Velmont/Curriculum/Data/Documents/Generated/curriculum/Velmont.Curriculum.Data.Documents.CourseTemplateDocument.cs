///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.CourseTemplateDocument.cs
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

[SerializationName("CourseTemplate")]
[Description("The template used for generating a course")]
[Document(DocumentInfoTag.DontExportCollection)]
[Document(DocumentInfoTag.CourseTemplate)]
[Document(DocumentInfoTag.SupportsEmbedded)]
public partial class CourseTemplateDocument : CurriculumDocument<CourseTemplateDocument>
{
	/// <summary>
	/// Begins with a placeholder text, unlike the other display names, which begin empty. A
	/// serialized value replaces it.
	/// </summary>
	[Description("The name displayed to the end user upon generation")]
	public Translatable<string> CourseName { get; set; } = new("New Course");
	
	/// <summary>
	/// The initializer runs for each new instance, so two fresh templates get different course ids.
	/// When a template is read, a stored value replaces the random one; if the JSON omits it, every
	/// load yields another id. This is the id of the course to be generated, not the template's own
	/// ID. Clone copies the string, so a copied template keeps the same course id until it is
	/// changed.
	/// </summary>
	[Description("The ID the generated course will end up with")]
	public string CourseID { get; set; } = Guid.NewGuid().ToString();
	
	[Description("The icon used to represent the generated course")]
	public DocumentLink<IconDocument>? Icon { get; set; }
	
	[Description("[Unused] The subjects which would have been used to fill out the content")]
	public List<DocumentLink<SubjectDocument>>? Subjects { get; set; }
	
	/// <summary>
	/// Null until set, whereas Levels below starts as an empty list, so only this one needs a null
	/// check on a new template.
	/// </summary>
	[Description("The phase templates used to decide the activity orders")]
	public List<DocumentLink<PhaseTemplateDocument>>? PhaseTemplates { get; set; }
	
	/// <summary>
	/// Holds links, unlike the weeks inside a level template, so each level template has its own id
	/// and is found through Get.
	/// </summary>
	[Description("The templates for the levels this course will contain")]
	public List<DocumentLink<CourseLevelTemplate>> Levels { get; set; } = new();
	
}
