///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.LanguageRevisionDataSourceDocument.cs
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

[SerializationName("LanguageRevisionDataSource")]
[Description("A data source used for the Language Revision Activity")]
[DocumentCollection("DataSources")]
public partial class LanguageRevisionDataSourceDocument : CurriculumDocument<LanguageRevisionDataSourceDocument>
{
	/// <summary>
	/// Links to a SentenceDocument rather than a QuestionDocument, so no answers come with it; they
	/// are held in Responses. Null until a link is set.
	/// </summary>
	[Description("The question asked during the activity")]
	public DocumentLink<SentenceDocument>? Question { get; set; }
	
	/// <summary>
	/// Plain text rather than an enum or a link, so the compiler cannot catch a misspelt speaker
	/// name.
	/// </summary>
	[Description("The speaker which will ask and respond to questions, e.g. Narrator")]
	public string? Speaker { get; set; }
	
	/// <summary>
	/// Stays null until assigned, so readers must handle null as well as an empty list.
	/// </summary>
	[Description("The response which will be made to the question")]
	public List<ResponseSentence>? Responses { get; set; }
	
	public partial class ResponseSentence
	{
		/// <summary>
		/// An entry in Responses can exist while this link is still null, so check it separately.
		/// </summary>
		public DocumentLink<SentenceDocument>? Response { get; set; }
		
		/// <summary>
		/// Belongs to this one response and is not shared with its siblings; null means that no
		/// words were assigned.
		/// </summary>
		public List<DocumentLink<CurriculumWordDocument>>? ResponseInputWords { get; set; }
		
	}
}
