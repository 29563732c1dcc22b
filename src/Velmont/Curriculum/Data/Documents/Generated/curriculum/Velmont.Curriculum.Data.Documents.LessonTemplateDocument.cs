///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.LessonTemplateDocument.cs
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

[SerializationName("LessonTemplate")]
[Description("The template for a single lesson")]
[Document(DocumentInfoTag.CourseTemplate)]
[Document(DocumentInfoTag.DontExportCollection)]
public partial class LessonTemplateDocument : CurriculumDocument<LessonTemplateDocument>
{
	/// <summary>
	/// Links to groups rather than to single activities, so the template leaves the final choice of
	/// activity to whatever reads it. Null until assigned, so a reader must cope with a template
	/// that has no list at all. Both LessonBlockDocument and PhaseTemplateDocument link to this
	/// type, so one edit can affect several users.
	/// </summary>
	[Description("A collection of linked activities which is used to decide which activities are used in a lesson")]
	public List<DocumentLink<ActivityGroupDocument>>? ActivityGroups { get; set; }
	
}
