///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.GraphemeDocument.cs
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

[SerializationName("Grapheme")]
[Description("A grapheme is the literate representation of a sound")]
public partial class GraphemeDocument : CurriculumDocument<GraphemeDocument>
{
	/// <summary>
	/// Null until set, even with the attribute, since nothing assigns an initial value.
	/// </summary>
	[Description("The text that represents the Grapheme")]
	[Required]
	public string? Symbol { get; set; }
	
	/// <summary>
	/// Shows the symbol in place of Name. The id keeps graphemes with the same symbol apart: "sh"
	/// with id "g1" gives "sh | g1". A null symbol leaves only the bar and the id.
	/// </summary>
	public override string? ToString() => $"{Symbol} | {ID}";
}
