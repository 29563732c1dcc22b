using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.MiniMemory.MiniMemoryScene;

namespace Client.Activities.DigitalActivities.MiniMemory;

/// <summary>The scene of mini memory: a grid for the cards, and below it a word bar and a button that slide in.</summary>
public sealed class MiniMemoryScene() : ActivityScene2D<MiniMemorySceneLayout>("MiniMemoryScene", static scene => new(scene));
