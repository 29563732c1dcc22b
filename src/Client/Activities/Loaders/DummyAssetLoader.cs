namespace Client.Activities;

/// <summary>For activities that load nothing of the curriculum.</summary>
public sealed class DummyAssetLoader<TActivityData> : ActivityAssetLoader<TActivityData>
    where TActivityData : ActivityData;
