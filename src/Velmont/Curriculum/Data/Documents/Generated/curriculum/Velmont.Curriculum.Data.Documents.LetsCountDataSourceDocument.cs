///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.LetsCountDataSourceDocument.cs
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

[SerializationName("LetsCountDataSource")]
[Description("The data source used for Lets Count Activity")]
[DocumentCollection("DataSources")]
public partial class LetsCountDataSourceDocument : CurriculumDocument<LetsCountDataSourceDocument>
{
	/// <summary>
	/// Held apart from the size of Words: a count of 10 with 4 linked words can be stored, as
	/// neither setter looks at the other. Zero is also the value when nothing was set.
	/// </summary>
	[Description("The number of cards that appear in the activity")]
	public int CardCount { get; set; } = 0;
	
	/// <summary>
	/// Null until assigned, unlike DisplayName, so check it before counting or enumerating.
	/// </summary>
	[Description("The words which will be displayed during the activity")]
	public List<DocumentLink<CurriculumWordDocument>>? Words { get; set; }
	
	/// <summary>
	/// Begins as an empty Translatable, so translations can be added without creating the object
	/// first.
	/// </summary>
	[Description("The display name which will be shown to the end user")]
	public Translatable<string> DisplayName { get; set; } = new();
	
}
