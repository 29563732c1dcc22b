using System.Collections.Generic;
using System.Linq;
using Client.Stories;

namespace Client.NPCs;

/// <summary>Creates the configurations of the seven NPCs.</summary>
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

    /// <summary>Creates the configuration of one NPC, or returns null if the actor is not an NPC of the world.</summary>
    public static NPCConfiguration? CreateSingle(ActorNames actorName) => Create().GetValueOrDefault(actorName);
}
