using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.MiniMemory.MiniMemoryScene;

namespace Client.Activities.DigitalActivities.MiniMemory;

public sealed class MiniMemoryScene() : ActivityScene2D<MiniMemorySceneLayout>("MiniMemoryScene", static scene => new(scene));
