using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.MiniMemory.MiniMemoryScene;

namespace Client.Activities.DigitalActivities.MiniMemory;

/// <summary>A grid for the cards, and the bar and the button that slide in below it.</summary>
public sealed class MiniMemoryScene() : ActivityScene2D<MiniMemorySceneLayout>("MiniMemoryScene", static scene => new(scene));
