using GameEngine;

namespace Client.EditorWorldData;

/// <summary>Marks the scene object of a spline's control point. Not used at present.</summary>
public sealed class EditorObjectSplineControlPoint : ScriptComponent;
