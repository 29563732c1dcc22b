///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.LessonBlockDocument.cs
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

[SerializationName("LessonBlock")]
[Description("A template for a block of lesson templates which will comprise a generated level")]
[Document(DocumentInfoTag.DontExportCollection)]
public partial class LessonBlockDocument : CurriculumDocument<LessonBlockDocument>
{
	/// <summary>
	/// Null until assigned, which is distinct from a block with an empty list. A List keeps
	/// insertion order and accepts repeats, so the same template can be linked twice.
	/// PhaseTemplateDocument holds a list of the same type, so a change to LessonTemplateDocument
	/// reaches both.
	/// </summary>
	[Description("The templates of the lessons used in this block")]
	public List<DocumentLink<LessonTemplateDocument>>? LessonTemplates { get; set; }
	
}
