///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Robot.RobotButtons.RobotButtonsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Robot.RobotButtons;

/// <summary>
/// Keeps the robot button panel's root together with its slider and slider flap, the latter two
/// found by path during construction.
/// </summary>
public class RobotButtonsLayout
{
	public RobotButtonsLayout(global::GameEngine.SceneObject root)
	{
		RobotButtonsSceneObject = root;
		// The path goes through two nested objects that are both called robot_buttons; the
		// repetition is needed to reach the slider and its sibling, the flap.
		SliderSceneObject = root.Require("robot_buttons/robot_buttons/slider");
		SliderFlapSceneObject = root.Require("robot_buttons/robot_buttons/slider_flap");
	}
	
	public global::GameEngine.SceneObject RobotButtonsSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SliderSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SliderFlapSceneObject { get; private set; }
}
