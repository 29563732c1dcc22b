///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.ExclusionListDocument.cs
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

[SerializationName("ExclusionList")]
[Description("Defines a list of words that can then be used to exclude them as a requirement for specific activities.")]
public partial class ExclusionListDocument : CurriculumDocument<ExclusionListDocument>
{
	/// <summary>
	/// Null until set, which readers must tell apart from an empty list. Links of this type are
	/// equal when their ids are equal, so Contains on the list can test for a word without
	/// resolving any link or needing the word to be registered.
	/// </summary>
	[Description("The list of words to exclude.")]
	public List<DocumentLink<CurriculumWordDocument>>? ExcludedWords { get; set; }
	
}
