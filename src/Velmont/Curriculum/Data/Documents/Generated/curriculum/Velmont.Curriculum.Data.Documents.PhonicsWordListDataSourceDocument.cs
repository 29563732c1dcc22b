///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.PhonicsWordListDataSourceDocument.cs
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

[SerializationName("PhonicsWordListDataSource")]
[Description("A collection of word and phonic combos which can be used as a datasource for activities")]
[DocumentCollection("DataSources")]
public partial class PhonicsWordListDataSourceDocument : CurriculumDocument<PhonicsWordListDataSourceDocument>
{
	/// <summary>
	/// Entries are WordWithPhonic objects held directly in the list, not DocumentLinks, so each
	/// pairing belongs to this document and is edited here. The list starts empty, so it can be
	/// filled or enumerated at once; a word needing two phonics can simply have two entries.
	/// </summary>
	[Description("Phonic/word combinations")]
	public List<WordWithPhonic> Words { get; set; } = new();
	
}
