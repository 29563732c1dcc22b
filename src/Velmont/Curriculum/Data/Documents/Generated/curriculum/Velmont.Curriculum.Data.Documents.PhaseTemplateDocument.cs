///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.PhaseTemplateDocument.cs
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

[SerializationName("PhaseTemplate")]
[Description("A phase within a course, used to decide the number of subjects covered per level, the number of lessons and the templates for them")]
[Document(DocumentInfoTag.DontExportCollection)]
public partial class PhaseTemplateDocument : CurriculumDocument<PhaseTemplateDocument>
{
	/// <summary>
	/// An int cannot be null, so 0 stands both for an explicit zero and for a value that was left
	/// out.
	/// </summary>
	[Description("The number of weeks within a single subject")]
	public int WeeksPerSubject { get; set; } = 0;
	
	/// <summary>
	/// Combined with WeeksPerSubject this gives the lessons per subject: 2 weeks of 3 lessons make
	/// 6. With either value at 0 the product is 0.
	/// </summary>
	[Description("The number of lessons which will be generated based on the templates")]
	public int LessonsPerWeek { get; set; } = 0;
	
	/// <summary>
	/// Its length is not tied to LessonsPerWeek by this class, so do not index it by lesson number
	/// without checking the bounds.
	/// </summary>
	[Description("The lesson templates used to generate the levels in this phase template")]
	public List<DocumentLink<LessonTemplateDocument>>? LessonTemplates { get; set; }
	
}
