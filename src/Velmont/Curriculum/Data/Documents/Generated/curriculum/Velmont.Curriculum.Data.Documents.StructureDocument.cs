///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.StructureDocument.cs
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

[SerializationName("Structure")]
[Description("A structure is a combination of both raw text words and curriculum words, they are able to be inserted into the Structure words to form dynamic sentences")]
public partial class StructureDocument : CurriculumDocument<StructureDocument>
{
	/// <summary>
	/// Holds a whole word list per teaching language, so word count and order can differ between
	/// languages. Null until assigned.
	/// </summary>
	[Description("The raw words which will be dynamically modified.\nThe words which will be replaced should include a \"[input]\" which will be the part that will be replaced")]
	public TeachingTranslatable<List<string>>? StructureWords { get; set; }
	
	/// <summary>
	/// One dictionary serves all teaching languages, while the word lists are per language. Keys
	/// need not be continuous, and indexing with an absent key throws, so use TryGetValue. Each key
	/// maps to a list, which lets one position offer several words.
	/// </summary>
	[Description("The words which can dynamically placed into the [input] in StructureWords, the index should represent the word it will replace, starting at the 0th index")]
	public Dictionary<int, List<DocumentLink<CurriculumWordDocument>>> InputWords { get; set; } = new();
	
}
