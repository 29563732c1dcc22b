///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.WrenfoldPhonicsLevel.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Velmont.Curriculum.Data;

/// <summary>
/// Stored in JSON by letter: the value 2 is written as "C".
/// </summary>
[global::Newtonsoft.Json.JsonConverter(typeof(global::Newtonsoft.Json.Converters.StringEnumConverter))]
public enum WrenfoldPhonicsLevel
{
	/// <summary>
	/// Zero, so an unset level reads as A. The values rise with the letters, so comparing two
	/// levels follows alphabetical order.
	/// </summary>
	A = 0,
	B = 1,
	C = 2,
	D = 3,
	E = 4,
	F = 5,
	G = 6,
	H = 7,
	I = 8,
	J = 9,
	K = 10,
	L = 11,
	M = 12,
	N = 13,
	O = 14,
	P = 15,
	Q = 16,
	R = 17,
	S = 18,
	T = 19,
	U = 20,
	V = 21,
	W = 22,
	X = 23,
	Y = 24,
	Z = 25,
}
