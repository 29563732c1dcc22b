///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Hello.Physicals.NameProps.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Hello.Physicals;

/// <summary>
/// Holds a single key, Name, whose value 0 is also what an unset NameProps variable contains.
/// </summary>
public enum NameProps
{
	Name,
}
