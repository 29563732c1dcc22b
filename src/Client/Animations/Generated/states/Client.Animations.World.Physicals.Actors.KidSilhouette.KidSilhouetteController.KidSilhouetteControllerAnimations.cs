///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.KidSilhouette.KidSilhouetteController.KidSilhouetteControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.KidSilhouette.KidSilhouetteController;

/// <summary>
/// Offers three families of silhouette states, Idle, Cheer and Aww, each numbered 1 to 6, as shared
/// Animation objects. No nested Parameters class is declared, so
/// KidSilhouetteControllerAnimations.Parameters resolves to the one inherited from ActorAnimations.
/// </summary>
public class KidSilhouetteControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Idle1 = new("Idle1");
	public static readonly global::Client.Animation Idle2 = new("Idle2");
	public static readonly global::Client.Animation Idle3 = new("Idle3");
	public static readonly global::Client.Animation Idle4 = new("Idle4");
	public static readonly global::Client.Animation Idle5 = new("Idle5");
	public static readonly global::Client.Animation Idle6 = new("Idle6");
	/// <summary>
	/// Every family covers the same numbers, so one number can select a matching set: 3 gives
	/// Idle3, Cheer3 and Aww3. Keep the families the same length if callers rely on that.
	/// </summary>
	public static readonly global::Client.Animation Cheer1 = new("Cheer1");
	public static readonly global::Client.Animation Cheer2 = new("Cheer2");
	public static readonly global::Client.Animation Cheer3 = new("Cheer3");
	public static readonly global::Client.Animation Cheer4 = new("Cheer4");
	public static readonly global::Client.Animation Cheer5 = new("Cheer5");
	public static readonly global::Client.Animation Cheer6 = new("Cheer6");
	/// <summary>
	/// These names have no underscores, so here the field name and the state string are identical.
	/// </summary>
	public static readonly global::Client.Animation Aww1 = new("Aww1");
	public static readonly global::Client.Animation Aww2 = new("Aww2");
	public static readonly global::Client.Animation Aww3 = new("Aww3");
	public static readonly global::Client.Animation Aww4 = new("Aww4");
	public static readonly global::Client.Animation Aww5 = new("Aww5");
	public static readonly global::Client.Animation Aww6 = new("Aww6");
}
