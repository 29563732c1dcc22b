///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Common.Physicals.Instruments.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Common.Physicals;

/// <summary>
/// Eleven instrument keys shared under the songs' Common namespace; Drum and DrumStick are separate
/// keys, and Triangle here is unrelated to the shape key of that name.
/// </summary>
public enum Instruments
{
	DoubleBass,
	Drum,
	DrumStick,
	Guitar,
	Maraccas,
	Recorder,
	Saxophone,
	Tambourine,
	Triangle,
	Violin,
	Xylophone,
}
