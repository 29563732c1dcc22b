///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.ProgressionLevelDataDocument.cs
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

[SerializationName("ProgressionLevelData")]
[Description("A single level of progression used in the World")]
public partial class ProgressionLevelDataDocument : CurriculumDocument<ProgressionLevelDataDocument>
{
	/// <summary>
	/// Stored as its own list and not as a flag on the words, so membership is decided by which
	/// links are present. Null until assigned.
	/// </summary>
	[Description("The core words which are taught in this progression level")]
	public List<DocumentLink<CurriculumWordDocument>>? CoreCurriculumWords { get; set; }
	
	/// <summary>
	/// Not computed from CoreCurriculumWords: a core word has to be linked here too if it is to be
	/// found in this list. Check each list for null separately.
	/// </summary>
	[Description("All words which are taught in this progression level")]
	public List<DocumentLink<CurriculumWordDocument>>? AllCurriculumWords { get; set; }
	
}
