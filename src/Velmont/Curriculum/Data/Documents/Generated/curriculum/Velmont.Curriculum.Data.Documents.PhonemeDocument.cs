///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.PhonemeDocument.cs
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

[SerializationName("Phoneme")]
[Description("A document representing a Phoneme sound. This is linked to a sound file in our client")]
public partial class PhonemeDocument : CurriculumDocument<PhonemeDocument>
{
	/// <summary>
	/// Interpolation turns a null ID into empty text, so the result is never null even though the
	/// return type allows it. An ID that prints as sh gives "Phoneme: sh". The label is built
	/// afresh on each call and so follows changes to ID.
	/// </summary>
	public override string? ToString() => $"Phoneme: {ID}";
}
