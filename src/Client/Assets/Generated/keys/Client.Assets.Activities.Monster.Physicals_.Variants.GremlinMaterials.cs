///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Variants.GremlinMaterials.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_.Variants;

/// <summary>
/// Three gremlin material keys, numbered from 1 in name but from 0 in value: Gremlin1 is 0 and
/// Gremlin3 is 2.
/// </summary>
public enum GremlinMaterials
{
	Gremlin1,
	Gremlin2,
	Gremlin3,
}
