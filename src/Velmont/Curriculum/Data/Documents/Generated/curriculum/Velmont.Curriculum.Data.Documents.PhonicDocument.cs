///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.PhonicDocument.cs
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

[SerializationName("Phonic")]
[Description("A combination of Phoneme and Grapheme create a Phonic")]
public partial class PhonicDocument : CurriculumDocument<PhonicDocument>
{
	/// <summary>
	/// Shares its name with its target type; inside this class the name resolves to the property or
	/// the type by context. Null until a sound is linked.
	/// </summary>
	[Description("The sound for this Phonic")]
	public DocumentLink<PhonemeDocument>? PhonemeDocument { get; set; }
	
	/// <summary>
	/// Set independently of the sound, so a phonic can hold one half without the other. Check both
	/// links before treating the pair as complete.
	/// </summary>
	[Description("The visual representation of this phonic")]
	public DocumentLink<GraphemeDocument>? GraphemeDocument { get; set; }
	
}
