using System.Collections.Generic;
using GameEngine;

namespace Client.Screens.SetupFlow;

/// <summary>What the setup does differently in some regions.</summary>
public sealed class SetupFlowSettings : AuthoredAsset
{
    /// <summary>Headings of the sign-in panel.</summary>
    public List<RegionLocalisationMapping> AuthPromptLocalisationMapping = [];

    /// <summary>Regions whose kind of English is chosen without asking.</summary>
    public List<RegionCurriculumCultureMapping> AutoSelectTeachingCultureMapping = [];
}
