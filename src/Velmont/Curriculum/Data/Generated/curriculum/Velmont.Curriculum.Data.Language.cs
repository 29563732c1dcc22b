///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Language.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Velmont.Curriculum.Data;

/// <summary>
/// Written to JSON by name, such as "Korean" and not 7, so renaming a member stops existing data
/// from being read.
/// </summary>
[global::Newtonsoft.Json.JsonConverter(typeof(global::Newtonsoft.Json.Converters.StringEnumConverter))]
public enum Language
{
	Chinese = 0,
	English = 1,
	Japanese = 2,
	Vietnamese = 3,
	Russian = 4,
	Spanish = 5,
	Ukrainian = 6,
	Korean = 7,
	/// <summary>
	/// Distinct from English, so a test for one does not match the other.
	/// </summary>
	EnglishUs = 8,
	Thai = 9,
}
