///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.SortIt.Physicals.Sortable.Sortable.SortableAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.SortIt.Physicals.Sortable.Sortable;

/// <summary>
/// Groups the animation names of a sortable item with the name of its StatePosition parameter,
/// keeping both kinds of string in one place.
/// </summary>
public class SortableAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Hover = new("Hover");
	public static readonly global::Client.Animation Hold = new("Hold");
	public static readonly global::Client.Animation Sorted = new("Sorted");
	public static readonly global::Client.Animation Appear = new("Appear");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// A const is copied into calling assemblies when they compile, so changing this string
		/// requires rebuilding them as well.
		/// </summary>
		public const string StatePosition = "StatePosition";
	}
}
