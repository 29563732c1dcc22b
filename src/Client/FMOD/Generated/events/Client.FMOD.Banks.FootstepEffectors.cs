///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.FootstepEffectors.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.FootstepEffectors.sfx.World
{
	/// <summary>
	/// Lists the same nine names in the same order as Footsteps in the World bank. The numbers
	/// agree, but a boxed member of one never equals its namesake in the other.
	/// </summary>
	public enum Footsteps
	{
		Footsteps_Metal_Emitter,
		Footsteps_Dirt_Emitter,
		Footsteps_Water_Emitter,
		Footsteps_Wood_Emitter,
		Footsteps_Leafy_Emitter,
		Footsteps_LongGrass_Emitter,
		Footsteps_Concrete_Emitter,
		Footsteps_Grass_Emitter,
		Footsteps_Carpet_Emitter,
	}
}

