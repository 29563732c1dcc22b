///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.PhonicsLevelDataSourceDocument.cs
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

[SerializationName("PhonicsLevelDataSource")]
[Description("A data source which represents a single Wrenfold Phonics Level")]
[DocumentCollection("DataSources")]
public partial class PhonicsLevelDataSourceDocument : CurriculumDocument<PhonicsLevelDataSourceDocument>
{
	/// <summary>
	/// The enum is not nullable and starts at A, so a document in which no level was set looks the
	/// same as one set to A on purpose. The document carries only this level value and no word
	/// list; PhonicsWordListDataSourceDocument is the type that holds words.
	/// </summary>
	[Description("The phonics level this document represents")]
	public WrenfoldPhonicsLevel PhonicsLevel { get; set; } = WrenfoldPhonicsLevel.A;
	
}
