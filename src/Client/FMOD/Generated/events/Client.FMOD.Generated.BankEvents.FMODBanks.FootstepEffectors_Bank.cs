///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.FootstepEffectors_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the nine footstep emitter events of one FMOD bank as empty static classes, one per
	/// surface. With no members, these types carry meaning only through their names; being static,
	/// they can be neither instantiated nor passed as generic type arguments.
	/// </summary>
	public static class FootstepEffectors_Bank
	{
		public static class Footsteps_Metal_Emitter
		{
		}
		public static class Footsteps_Dirt_Emitter
		{
		}
		public static class Footsteps_Water_Emitter
		{
		}
		public static class Footsteps_Wood_Emitter
		{
		}
		public static class Footsteps_Leafy_Emitter
		{
		}
		public static class Footsteps_LongGrass_Emitter
		{
		}
		public static class Footsteps_Concrete_Emitter
		{
		}
		public static class Footsteps_Grass_Emitter
		{
		}
		public static class Footsteps_Carpet_Emitter
		{
		}
	}
}
