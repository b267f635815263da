using Engine;
using QVCore;

namespace QV.Entity;

/// <summary>The screens that hear notifications.</summary>
public enum MediatorEnum { Anonymous, Splash, Game, Shoot, Rec, Quit, Loading }

/// <summary>Gives the screen on its node a mediator for as long as the node lives.</summary>
public sealed class MediatorPlug : Component
{
    public MediatorEnum mediatorEnum;

    Mediator? mediator;

    protected override void Created()
    {
        mediator = mediatorEnum switch
        {
            MediatorEnum.Splash => new SplashMediator(Node),
            MediatorEnum.Game => new GameMediator(Node),
            MediatorEnum.Quit => new QuitMediator(Node),
            MediatorEnum.Shoot => new ShootMediator(Node),
            _ => null,
        };
        if (mediator != null) EngineFacade.Instance.RegisterMediator(mediator);
    }

    protected override void Destroyed()
    {
        if (mediator != null) EngineFacade.Instance.RemoveMediator(mediator);
    }
}
