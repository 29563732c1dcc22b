using Client.Activities.Activities2D;
using Client.Layouts.Activities.Mindfulness.MindfulnessScene;

namespace Client.Activities.Mindfulness;

/// <summary>The 2D scene of the breathing exercise.</summary>
public sealed class MindfulnessScene() : ActivityScene2D<MindfulnessSceneLayout>(nameof(MindfulnessScene), static scene => new(scene));
