/// <summary>Somebody who opens the card of a level, as soon as whatever comes before it is done.</summary>
public interface ILevelCell
{
    void OnLevelEnter();
}
