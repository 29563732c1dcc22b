///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.WordListDataSourceDocument.cs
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

[SerializationName("WordListDataSource")]
[Description("A data source which represents a collection of curriculum words, used for activities")]
[DocumentCollection("DataSources")]
public partial class WordListDataSourceDocument : CurriculumDocument<WordListDataSourceDocument>
{
	/// <summary>
	/// Holds links, not words, so each must be resolved before use, and a change to a word's
	/// document needs no change here. The list keeps the authors' order and any repeats. It stays
	/// null if the JSON omits it, since there is no initialiser.
	/// </summary>
	[Description("The words this datasource represents")]
	[Required]
	public List<DocumentLink<CurriculumWordDocument>>? Words { get; set; }
	
}
