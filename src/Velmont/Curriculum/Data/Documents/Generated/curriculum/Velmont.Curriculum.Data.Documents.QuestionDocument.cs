///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.QuestionDocument.cs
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

[SerializationName("Question")]
[Description("A question is a single structure posed as a question and several possible answers")]
public partial class QuestionDocument : CurriculumDocument<QuestionDocument>
{
	/// <summary>
	/// The type permits null although the description expects a value, so code that loads a
	/// question should check before following the link.
	/// </summary>
	[Description("The question being asked, should always be filled in")]
	public DocumentLink<StructureDocument>? QuestionStructure { get; set; }
	
	/// <summary>
	/// Uses the same structure type as the question, so an answer can have its own replaceable
	/// words. Nothing marks an entry as the right answer. Null until assigned.
	/// </summary>
	[Description("The potential answers to this question, most activities will display all answers")]
	public List<DocumentLink<StructureDocument>>? AnswerStructures { get; set; }
	
}
