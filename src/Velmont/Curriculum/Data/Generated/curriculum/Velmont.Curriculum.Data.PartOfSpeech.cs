///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.PartOfSpeech.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Velmont.Curriculum.Data;

/// <summary>
/// Stored in JSON by name, so members can't be renamed without changing the data too.
/// </summary>
[global::Newtonsoft.Json.JsonConverter(typeof(global::Newtonsoft.Json.Converters.StringEnumConverter))]
public enum PartOfSpeech
{
	/// <summary>
	/// As the zero value, this is what a CurriculumWord reports before Initialize sets its part of
	/// speech.
	/// </summary>
	Noun = 0,
	Verb = 1,
	Adjective = 2,
	Number = 3,
	Pronoun = 4,
	Adverb = 5,
	Conjunction = 6,
	Preposition = 7,
	Interjection = 8,
	Other = 9,
	ProperNoun = 10,
	Contraction = 11,
	Plural = 12,
}
