///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Hello.Physicals.Building.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Hello.Physicals;

/// <summary>
/// Building keys for the Hello song; the singular member shares the enum's name, giving
/// Building.Building = 0 beside Building.Buildings = 1.
/// </summary>
public enum Building
{
	Building,
	Buildings,
}
