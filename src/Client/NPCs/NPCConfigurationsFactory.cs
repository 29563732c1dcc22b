using System.Collections.Generic;
using System.Linq;
using Client.Stories;

namespace Client.NPCs;

/// <summary>The animals that live in the world.</summary>
public static class NPCConfigurationsFactory
{
    public static Dictionary<ActorNames, NPCConfiguration> Create()
    {
        NPCConfiguration[] all =
        [
            new BatNPCConfiguration(), new BulldogNPCConfiguration(), new MoleNPCConfiguration(), new OtterNPCConfiguration(),
            new RobotNPCConfiguration(), new SquirrelNPCConfiguration(), new StorkNPCConfiguration(),
        ];
        return all.ToDictionary(static configuration => configuration.ActorName);
    }

    /// <summary>None for whoever has no spot in the world.</summary>
    public static NPCConfiguration? CreateSingle(ActorNames actorName) => Create().GetValueOrDefault(actorName);
}
