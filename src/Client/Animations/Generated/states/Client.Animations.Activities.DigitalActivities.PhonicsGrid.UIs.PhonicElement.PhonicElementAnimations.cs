///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicElement.PhonicElementAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicElement;

/// <summary>
/// Names the animations of one phonic element in the grid, in addition to those inherited. Each
/// string repeats the PhonicElement prefix, so the full form is needed wherever text is used:
/// "PhonicElementTap" is the name, and "Tap" alone matches none of these.
/// </summary>
public class PhonicElementAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation PhonicElementEnter = new("PhonicElementEnter");
	public static readonly global::Client.Animation PhonicElementIdle = new("PhonicElementIdle");
	public static readonly global::Client.Animation PhonicElementExit = new("PhonicElementExit");
	public static readonly global::Client.Animation PhonicElementTap = new("PhonicElementTap");
}
