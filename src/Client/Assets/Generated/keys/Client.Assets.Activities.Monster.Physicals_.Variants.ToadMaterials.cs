///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Variants.ToadMaterials.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_.Variants;

/// <summary>
/// Two toad material keys valued 0 and 1; a cast from 2 compiles but yields a value with no name.
/// </summary>
public enum ToadMaterials
{
	Toad1,
	Toad2,
}
