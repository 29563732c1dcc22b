///////////////////////////////////////////////////////////////////////////
// Generated Code - ActorAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

public class ActorAnimations
{
	/// <summary>
	/// Derived classes inherit these two fields, so ActorAnimations.Default and, say,
	/// CameraAnimations.Default are one field, initialised once.
	/// </summary>
	public static readonly global::Client.Animation Default = new("Default");
	public static readonly global::Client.Animation Dialogue = new("Dialogue");
	
	public class Parameters
	{
		/// <summary>
		/// Constants are copied into calling assemblies at compile time, so changing one requires
		/// rebuilding its users.
		/// </summary>
		public const string ReturnToDefault = "ReturnToDefault";
		public const string WalkSpeed = "WalkSpeed";
		public const string Prance = "Prance";
	}
}
