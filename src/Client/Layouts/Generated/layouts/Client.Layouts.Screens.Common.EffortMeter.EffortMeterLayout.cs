///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.EffortMeter.EffortMeterLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.EffortMeter;

/// <summary>
/// Exposes the effort meter's traffic light parts and scatter plot, resolved once from direct
/// children of root. The meter object itself is kept too, so callers can address it as a whole.
/// Which light is shown is not decided here.
/// </summary>
public class EffortMeterLayout
{
	public EffortMeterLayout(global::GameEngine.SceneObject root)
	{
		EffortMeterSceneObject = root;
		TrafficLightEffortSceneObject = root.Require("TrafficLight_Effort");
		TrafficLightNoEffortSceneObject = root.Require("TrafficLight_NoEffort");
		// The confidence light is exposed through its image and button, both on one object,
		// whereas the effort and no-effort lights are exposed only as scene objects.
		TrafficLightConfidenceImage = root.Require("TrafficLight_Confidence").Get<global::GameEngine.UiImage>()!;
		TrafficLightConfidenceButton = root.Require("TrafficLight_Confidence").Get<global::GameEngine.UiButton>()!;
		ScatterPlot = root.Require("ScatterPlot");
	}
	
	public global::GameEngine.SceneObject EffortMeterSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject TrafficLightEffortSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject TrafficLightNoEffortSceneObject { get; private set; }
	
	public global::GameEngine.UiImage TrafficLightConfidenceImage { get; private set; }
	
	public global::GameEngine.UiButton TrafficLightConfidenceButton { get; private set; }
	
	public global::GameEngine.SceneObject ScatterPlot { get; private set; }
}
