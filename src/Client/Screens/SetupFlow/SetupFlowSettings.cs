using System.Collections.Generic;
using GameEngine;

namespace Client.Screens.SetupFlow;

/// <summary>The region-specific settings of the setup wizard.</summary>
public sealed class SetupFlowSettings : AuthoredAsset
{
    /// <summary>The regions with their own heading on the sign-in panel.</summary>
    public List<RegionLocalisationMapping> AuthPromptLocalisationMapping = [];

    /// <summary>The regions in which the variety of English is fixed.</summary>
    public List<RegionCurriculumCultureMapping> AutoSelectTeachingCultureMapping = [];
}
