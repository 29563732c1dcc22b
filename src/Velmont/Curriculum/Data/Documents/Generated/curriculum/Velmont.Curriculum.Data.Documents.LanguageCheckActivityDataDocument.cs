///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.LanguageCheckActivityDataDocument.cs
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

[SerializationName("LanguageCheckData")]
[Description("A data source used for the Language Check activity")]
[DocumentCollection("DataSources")]
public partial class LanguageCheckActivityDataDocument : CurriculumDocument<LanguageCheckActivityDataDocument>
{
	/// <summary>
	/// Begins as an empty list, so a fresh document can be added to or enumerated without a null
	/// check. Each entry links to a QuestionDocument, which carries its own question and answer
	/// structures.
	/// </summary>
	[Description("The question structures used in this data source")]
	public List<DocumentLink<QuestionDocument>> QuestionAnswers { get; set; } = new();
	
	/// <summary>
	/// Links straight to StructureDocument, the type QuestionDocument also uses for its questions
	/// and answers. The two lists are independent, so a structure with no question around it goes
	/// here.
	/// </summary>
	[Description("The standalone structures used in this data source")]
	public List<DocumentLink<StructureDocument>> Structures { get; set; } = new();
	
}
